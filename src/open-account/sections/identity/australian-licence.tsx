/*
 * Builds the two questions about an Australian driving licence, the issuing state and the card
 * number. The states are loaded on demand, when the picker is tapped while their list is empty.
 * For QVAU the number field is wrapped in a tip that links to an example on the website.
 */
import { webSite } from '../../../common/corvan-host.ts';
import { openWeb } from '../../../common/open-web.ts';
import { t } from '../../../strings/text.ts';
import { asked } from '../../form/asked.ts';
import { picker } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { DriveNumberTip } from '../../form/tips.tsx';
import { isQVAU } from '../../model/license.ts';
import { ausStates } from '../../model/loaded/aus-state-model.ts';
import { addTrack } from '../../model/track.ts';
import { getAusStatesList } from '../../service/reference-operations.ts';
import type { SectionStep } from '../section-step.ts';
import { numberItem } from './number.ts';

/** An Australian driving licence: the state that issued it, and the number of the card. */
export const australianLicence = (step: SectionStep): FormItem[] =>
  asked(issuingState(step), cardNumber());

const issuingState = ({ load }: SectionStep) =>
  picker(
    'oversea1_id_issue_state',
    t('oaDrivingState'),
    async current => {
      const title = t('oaPleaseSelect', t('oaDrivingState'));
      // With an empty list a tap only starts the loading and resolves to undefined, without a
      // dialog. The dialog opens on a later tap that finds the list filled.
      if (ausStates.list.length) return showSinglePickerDialog(title, ausStates.list, current);
      load(getAusStatesList, 'retry');
    },
    { autoValidate: true },
  );

const cardNumber = () =>
  numberItem('oversea1_id_driving_number', t('oaDrivingNumber'), {
    keyboardType: 'visiblePassword',
    required: t('oaPleaseInputDrivingNumber'),
    ...(isQVAU() && {
      // The builder receives the finished field and puts the tip around it, so the field itself is
      // the same for all entities.
      builder: field => <DriveNumberTip onViewExample={showExample}>{field}</DriveNumberTip>,
    }),
  });

function showExample() {
  openWeb(`${webSite()}/accounts/examples/aus-driving-number`);
  addTrack('开户-基础信息', '驾照卡号浮层-点击示例');
}
