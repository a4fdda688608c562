import { t } from '../../../strings/text.ts';
import { clearedUnless } from '../../form/asked.ts';
import { confirm, date } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import type { KeyOf } from '../../model/answers.ts';
import { neverExpires } from '../../model/identity-rules.ts';
import { getFormField } from '../../model/oa-model.ts';
import {
  type FormDataString,
  isPassport,
  type OverseaIdTypeModel,
} from '../../model/option-values.ts';

interface DocumentDates {
  type: KeyOf<OverseaIdTypeModel>;
  expires: KeyOf<FormDataString>;
  title: string;
}

const DAY_MS = 86_400_000;

/** The expiry date, and the box for documents that never expire. Of the identity document by default. */
export function documentDates(
  { type: key, expires, title }: DocumentDates = {
    type: 'oversea1_id_type_model',
    expires: 'oversea1_id_valid_date',
    title: t('oaIdValidDate'),
  },
): FormItem[] {
  const type = getFormField(key);
  return [
    clearedUnless(
      !neverExpires(type),
      date(expires, title, { minDate: new Date(Date.now() + DAY_MS) }),
    ),
    clearedUnless(
      !isPassport(type?.id_type),
      confirm('oversea1_id_long_time_valid', t('oaConfirmOverseaIdLongTimeValid')),
    ),
  ];
}

/** The same for the travel document that goes with a Hong Kong residence permit. */
export const travelDocumentDates = () =>
  documentDates({
    type: 'HK_TRAVEL_DOCUMENT_TYPE',
    expires: 'travel_document_expired_date',
    title: t('oaHkBasicInfoTravelDocumentExpiredDate'),
  });
