/*
 * Offers two buttons and records in `use_my_info` which one was taken: 0 for MyInfo, 1 for filling
 * in by hand. The manual way goes straight on. The MyInfo way opens a page of the host, waits for
 * its answer and stores the returned code with its companions before moving on. A flag in the
 * step's own state keeps a second request from starting meanwhile.
 */
import { openMyInfoPage, reportError } from '../../../platform/corvan-trade-plugin.ts';
import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import arrow from '../../../ui/pictures/ic_base_arrow_right.svg?raw';
import myInfo from '../../../ui/pictures/ic_oa_qvsg_use_my_info.svg?raw';
import ourselves from '../../../ui/pictures/ic_oa_qvsg_use_ourselves.svg?raw';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { trackWithTime } from '../../flow/track-with-time.ts';
import { title } from '../../form/builders.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import styles from './select-my-info.module.css';

const SECTION = '选择开户方式';
/**
 * A function, so that a fresh state can be made for the step.
 */
const own = () => ({ isAsking: false });
type Step = FormStepEntry<ReturnType<typeof own>>;

/** Lets the applicant choose: MyInfo fills in the identity, or the applicant does. */
export default formStep({
  section: SECTION,
  own,
  prepare: () => {
    // Clears the mark that an earlier pass through MyInfo may have left in the session.
    session.isSingPass = false;
  },
  form: step => ({
    title: title(t('oaSelectMyInfoTitle'), { showLocation: false }),
    main: [
      {
        kind: 'customContent',
        key: 'oa_select_my_info_method1',
        content: (
          <>
            <Way
              picture={myInfo}
              text={t('oaSelectMyInfoMethod1New')}
              onTap={() => askMyInfo(step)}
            />
            <p class={styles.tips}>{t('oaSelectMyInfoTipsNew')}</p>
            <hr class={styles.line} />
            <Way
              picture={ourselves}
              text={t('oaSelectMyInfoMethod2New')}
              onTap={() => {
                // Stored before the step moves on, so that what follows can depend on the choice.
                choose(1);
                step.next();
              }}
            />
          </>
        ),
      },
    ],
  }),
});

const Way = (props: { picture: string; text: string; onTap: () => void }) => (
  <button type="button" class={styles.way} onClick={props.onTap}>
    <Picture svg={props.picture} width={40} height={40} />
    <span>{props.text}</span>
    <Picture svg={arrow} width={12} height={12} />
  </button>
);

function choose(useMyInfo: 0 | 1) {
  // Both buttons report the same event, so it doesn't tell which way was chosen.
  trackWithTime(SECTION, '下一步');
  saveFormField('use_my_info', useMyInfo);
}

/** Without a code the applicant has cancelled. */
async function askMyInfo(step: Step) {
  const { own } = step.state;
  // A second tap while the host's page is open does nothing.
  if (own.isAsking) return;
  own.isAsking = true;
  choose(0);
  // A failure is reported and caught here, so the lines below still run and the buttons work
  // again.
  const answer = await openMyInfoPage().catch(reportError);
  own.isAsking = false;
  if (!answer?.code) return;
  // what was read from pictures no longer counts
  session.isOCR = false;
  // The three values come from one answer and are stored together, replacing those of an earlier
  // try.
  saveFormField('my_info_pass_code', answer.code);
  saveFormField('my_info_code_challenge', answer.code_challenge);
  saveFormField('my_info_redirect_url', answer.redirect_url);
  await step.next();
}
