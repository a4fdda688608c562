import type { TextKey } from '../../strings/text.ts';
import type {
  AgreementInfo,
  OpenAccountType,
  OverseaIdTypeModel,
  TradeProduct,
} from './option-values.ts';
import { sharedState } from './shared-state.ts';

/** The state of the running flow beside the answers. Never saved. */
export const session = sharedState(() => ({
  /** A submitted application is being continued. */
  isContinueStatus: false,
  /** False once a submitted Hong Kong application was reopened. */
  isFirstTimeEntry: true,
  /** A submitted application was restored with changed answers that the server does not have yet. */
  hasRestoredCorrections: false,
  /** The flow may still resume at the page on which it was closed. */
  mayResume: false,
  /** The host has fixed the country. */
  noSelectCountryPage: false,
  /** The identity fields are unlocked. */
  enableModified: false,
  /** The identity data were read from a document. */
  isOCR: false,
  isTempIdCard: false,
  /** MyInfo data were received and match the chosen countries. */
  isSingPass: false,
  /** The MyInfo data are those of a foreign pass holder. */
  isEpMyInfo: false,
  /** What MyInfo has left out. */
  isNullMyInfoName: false,
  isNullMyInfoNumber: false,
  isNullMyInfoAddress: false,
  isNullMyInfoPostal: false,
  isNullMyInfoExpiryDate: false,
  /** The card number of an Australian driving licence is asked for; null if the server hasn't told yet. */
  showsDrivingNumber: null as boolean | null,
  capacityToSignChecked: false,
  /** By recognised field: 1 warns before an edit, -1 has warned. */
  ocrValidator: null as Record<string, unknown> | null,
  idTypes: [] as OverseaIdTypeModel[],
  secondIdTypes: [] as OverseaIdTypeModel[],
  tradeProducts: [] as TradeProduct[],
  agreementInfo: [] as AgreementInfo[],
  openAccountTypes: [] as OpenAccountType[],
  barTitle: 'oaNavTitle' as TextKey,
  /** When the current step was shown, in milliseconds. */
  pageStartTime: 0,
}));
