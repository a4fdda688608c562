import { t } from '../../../strings/text.ts';
import { Button } from '../../../ui/button.tsx';
import arrowRight from '../../../ui/pictures/ic_base_arrow_right.svg?raw';
import entryAndExit from '../../../ui/pictures/ic_upload_entryexit.svg?raw';
import { openSheet } from '../../../ui/sheet.tsx';
import { showToast } from '../../../ui/toast.ts';
import { formStep } from '../../flow/form-step.tsx';
import { hint, title } from '../../form/builders.ts';
import { getBoldTextStyle } from '../../form/text-styles.ts';
import { handleMissingData } from '../../model/missing-items.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { pictureItem } from '../../pictures/picture-tile.tsx';
import { deliverPictures, pictureSlot } from '../../pictures/slot.ts';
import { openNextMissing } from '../../sending/after-submission.ts';
import { getAccountProcess, uploadPicWithData } from '../../service/application-operations.ts';
import styles from './records.module.css';

/**
 * Entry and exit records, from applicants whom the server locates in mainland China. They prove that the
 * applicant is abroad.
 */
export default formStep({
  canPop: () => false,
  own: ({ signal }) =>
    pictureSlot({
      key: 'pic_exemption',
      signal,
      // the immigration bureau issues them as PDF files
      allowsPdf: true,
      send: uploadPicWithData,
      registerAs: 'pic_exemption',
      registerWith: () => ({ pic_exemption_type: 'entry_exit_record' }),
      title: () => t('cEntryandexitrecords'),
      hint: () => entryAndExit,
      missing: () => t('cLocationUpload'),
    }),

  form: ({ state }) => ({
    title: title(t('cEntryandexitrecords')),
    main: [pictureItem(state.own, { padding: '10px 25px' })],
    items: [
      {
        kind: 'text',
        title: t('cFollowingsteps'),
        textStyle: getBoldTextStyle(16),
        icon: arrowRight,
        onClick: showSteps,
      },
      hint([t('cOverseas'), t('cDetail1'), t('cPhonenumber')].join('\n\n')),
    ],
  }),

  check: ({ state }) => deliverPictures([state.own]),
  async next(step) {
    const customerId = getFormField('customer_id');
    const reply = await step.load(() => getAccountProcess(customerId), 'toast');
    if (!reply.isSuccess) return;
    saveFormField('missing_entry_exit', null);
    handleMissingData(reply.data?.missing ?? null);
    // the server didn't accept the record: its tile is empty again
    if (getFormField('missing_entry_exit')) return showToast(t('cLocationUpload'));
    await openNextMissing(step, { showsFace: true });
  },
});

/** How to get the records. */
const showSteps = () =>
  void openSheet(
    close => (
      <div class={styles.steps}>
        <h2>{t('cFollowingsteps')}</h2>
        <ol>
          <li>{t('cDetail2')}</li>
          <li>{t('cPdf')}</li>
        </ol>
        <Button onTap={close}>{t('iKnow')}</Button>
      </div>
    ),
    { label: t('cFollowingsteps'), handle: true, class: styles.sheet },
  );
