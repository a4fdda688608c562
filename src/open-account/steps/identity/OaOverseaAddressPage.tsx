/*
 * Builds the home address step from the shared address section, which supplies the fields, the
 * preparation and the handling of parts. The step itself adds the title with the country of
 * residence and remembers whether the address came from a document. A change of an answer goes to
 * followParts and going on first passes checkWholeLine, both working on the parts given by
 * addressInParts at that moment.
 */
import { signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { title } from '../../form/builders.ts';
import { isQVLX } from '../../model/license.ts';
import { ausStates } from '../../model/loaded/aus-state-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { display } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { trackWhatsAppShow } from '../../model/track.ts';
import { addressInParts, homeAddress, prepareHomeAddress } from '../../sections/address/home.ts';
import { checkWholeLine, followParts } from '../../sections/address/whole-line.ts';
import { getAusStatesList } from '../../service/reference-operations.ts';

const SECTION = '居住地址';

/**
 * isRecognised is a plain value fixed when this runs, so emptying the address later doesn't change
 * it; isEditing is a signal because it changes while the form is open.
 */
const own = () => ({
  /** The address was read from a document: it is locked until "Edit" is tapped. */
  isRecognised: session.isOCR && isQVLX() && !!getFormField('oversea2_address_detail'),
  isEditing: signal(false),
});
type Step = FormStepEntry<ReturnType<typeof own>>;

/** The home address. */
export default formStep({
  section: SECTION,
  tracksBack: true,
  customerService: { section: SECTION, event: '居住地址-', source: 'residential_address' },
  own,

  async loads(step: Step) {
    trackWhatsAppShow(SECTION);
    if (!ausStates.list.length) await step.load(getAusStatesList, 'retry');
  },
  prepare: prepareHomeAddress,
  form: step => ({
    title: title(t('oaLiveAddress'), {
      narrow: true,
      subtitle: t('oaPleaseInputLiveAddress', display(getFormField('live_country'))),
    }),
    ...homeAddress(step, step.state.own),
  }),
  onChange: (key, step) => followParts(addressInParts(), key, step),

  check: step => checkWholeLine(addressInParts(), step),
  next: step => step.next(),
});
