import { t } from '../../../strings/text.ts';
import uploadPicture from '../../../ui/pictures/ic_oa_upload_picture.svg?raw';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import { trackTime } from '../../flow/track-with-time.ts';
import { choice, hint, subtitle, title } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { isCountryChinaLiveCanada } from '../../model/country-rules.ts';
import { type Entity, isQVLX, ofEntity } from '../../model/license.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { option, serverOf } from '../../model/option-values.ts';
import { addTrack } from '../../model/track.ts';
import { pictureItem } from '../../pictures/picture-tile.tsx';
import { deliverPictures, type PictureSlot, pictureSlot } from '../../pictures/slot.ts';
import { viewExample } from '../../sections/view-example.ts';
import { openNextMissing } from '../../sending/after-submission.ts';
import { modifyProfile, uploadPicWithPhoto } from '../../service/application-operations.ts';
import { getProofExampleUrl } from '../../service/web-site.ts';
import {
  addressChanges,
  addressItems,
  correctable,
  fillAddress,
  isSaidToBeOnCard,
  livesElsewhere,
  needsProof,
} from './corrected-address.ts';

const SECTION = '地址证明上传';
const HOUSEHOLD_REGISTER = '101';

const track = (event: string, more?: { type: string }) => addTrack(`开户-${SECTION}`, event, more);

interface Own {
  /** Whether the applicant has tapped the box "same address as on the identity card". */
  isToggled: boolean;
  first: PictureSlot;
  second: PictureSlot;
  /** The address changes that the server accepted last, as JSON. */
  sent: string;
}
type Step = FormStepEntry<Own>;

function own(step: StackEntry): Own {
  const slot = (key: 'pic_residence' | 'pic_residence_other') =>
    pictureSlot({
      key,
      signal: step.signal,
      source: 'either',
      send: uploadPicWithPhoto,
      registerAs: key,
      registerWith: () => {
        const type = serverOf(getFormField('credential_proof_type'));
        return type === null ? {} : { pic_residence_type: String(type) };
      },
      // the proof is checked against the server's address: corrections are sent first
      beforePick: () =>
        correctable() !== 'mainland' ||
        ((step as Step).state.form.check() && sendAddress(step as Step)),
      title: () => t('oaOcrButtonUpload'),
      hint: () => uploadPicture,
      missing: () => t('oaUploadPicAddressToast'),
    });
  return {
    isToggled: false,
    first: slot('pic_residence'),
    second: slot('pic_residence_other'),
    sent: '',
  };
}

const sameAsCardEvent = (isSame: boolean) => `地址与身份证一致${isSame ? '开启' : '关闭'}`;

/** The proof of address. Some applicants may also correct the address. */
export default formStep({
  section: SECTION,
  canPop: () => false,
  customerService: { section: SECTION, event: `${SECTION}-`, source: 'proof_of_address' },
  own,

  loads() {
    const isSame = customerInfo.sameResidenceAddress === 1;
    if (correctable() === 'overseas') track(`地址证明上传--${sameAsCardEvent(isSame)}`);
  },
  prepare: fillAddress,
  form: ({ state: { own } }: Step) => ({
    title: title(t('uploadAddressCertification')),
    main: [
      ...addressItems(isSame => {
        track(`地址证明上传-${sameAsCardEvent(isSame)}`);
        own.isToggled = true;
      }),
      ...shown([showsProof(own) && (livesElsewhere() || isTypeNeeded()), proofType]),
    ],
    items: showsProof(own) ? proof(own) : [],
  }),
  refreshOn: [
    'credential_proof_type',
    'chinese_home_address_no_same_id_card',
    'oversea2_sg_address_same_as_id_card',
  ],
  onChange(key, { state: { own } }) {
    if (key !== 'credential_proof_type') return;
    // they have to be registered again, as proofs of this type
    for (const slot of wantedPictures(own)) if (slot.state.peek() === 'waiting') slot.deliver();
  },

  async check(step) {
    const isDelivered = await deliverPictures(wantedPictures(step.state.own));
    return isDelivered && (!correctable() || sendAddress(step));
  },
  trackNext() {
    addTrack('开户-地址证明', '地址证明上传成功');
    track('地址证明上传-点击下一步');
    trackTime('地址证明');
  },
  async next(step) {
    saveFormField('upload_pic_address_key', null);
    await openNextMissing(step);
  },
});

/** Returns false after showing why the server refused the address. */
async function sendAddress({ load, state: { own } }: Step): Promise<boolean> {
  const changes = addressChanges();
  const text = JSON.stringify(changes);
  if (own.sent === text) return true;
  const { isSuccess } = await load(() => modifyProfile(changes), 'toast');
  if (isSuccess) own.sent = text;
  return isSuccess;
}

const showsProof = ({ isToggled }: Own) =>
  !isSaidToBeOnCard(isToggled) && (livesElsewhere() || correctable() !== 'mainland');

/** Whether the type of proof has to be chosen before the picture. Chinese in China and Canada always choose it. */
const typeNeeded: Record<Entity, boolean> = {
  QVNZ: false,
  QVTUVO: false,
  QVAU: false,
  QVSG: true,
  QVLX: true,
  // has a page of its own
  QVHK: false,
};
const isTypeNeeded = () =>
  ofEntity(typeNeeded) || isCountryChinaLiveCanada() || correctable() === 'mainland';

const isRegister = () => serverOf(getFormField('credential_proof_type')) === HOUSEHOLD_REGISTER;

const proofType = () =>
  choice(
    'credential_proof_type',
    t('oaCredProofType'),
    [
      ...(correctable() === 'mainland' ? [option(t('oaCredProofType0'), HOUSEHOLD_REGISTER)] : []),
      option(t('oaCredProofType1'), '102'),
      option(t('oaCredProofType2'), '103'),
      option(t('oaCredProofType3'), '104'),
    ],
    {
      optional: !isTypeNeeded(),
      onChanged: type => track('地址证明上传--选择地址证明类型', { type: String(type.server) }),
    },
  );

function proof({ first, second }: Own): FormItem[] {
  const tile = (slot: PictureSlot) => pictureItem(slot, { size: 'tile' });
  if (!isTypeNeeded())
    return [subtitle(t('oaUploadPicAddressText1')), hint(t('oaCredProofTips')), tile(first)];
  return shown(
    [true, () => hint(t(isCountryChinaLiveCanada() ? 'canadaPof' : 'oaCredProofTips'))],
    [!isQVLX(), () => viewExample(getProofExampleUrl, () => track('地址证明上传--查看示例'))],
    [getFormField('credential_proof_type') !== null, () => tile(first)],
    [isRegister(), () => tile(second)],
  );
}

/** The pictures that must be delivered before the applicant goes on. */
function wantedPictures(own: Own): PictureSlot[] {
  if (!showsProof(own)) return [];
  const isTaken = ({ state }: PictureSlot) => state.peek() !== 'empty';
  return [
    ...(needsProof() || isTaken(own.first) ? [own.first] : []),
    // one page of a household register is enough
    ...(isRegister() && isTaken(own.second) ? [own.second] : []),
  ];
}
