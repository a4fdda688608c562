import type { TextKey } from '../../strings/text.ts';
import type {
  AgreementInfo,
  OpenAccountType,
  OverseaIdTypeModel,
  TradeProduct,
} from './option-values.ts';
import { sharedState } from './shared-state.ts';

/** What the running flow knows beside the answers; never saved. */
export const session = sharedState(() => ({
  /** The flow continues an application that the server holds. */
  isContinueStatus: false,
  /** The first pass through the Hong Kong sequence. */
  isFirstTimeEntry: true,
  /** The saved application is to be shown as far as it was closed on; once in a run. */
  mayResume: false,
  /** Opened for one fixed country. */
  noSelectCountryPage: false,
  /** The identity fields may be edited. */
  enableModified: false,
  /** The identity data came from document recognition. */
  isOCR: false,
  isTempIdCard: false,
  /** National e-ID data were received and fit the chosen countries. */
  isSingPass: false,
  /** The national e-ID is that of a pass holder. */
  isEpMyInfo: false,
  /** It told neither of these. */
  isNullMyInfoNumber: false,
  isNullMyInfoAddress: false,
  isNullMyInfoPostal: false,
  isNullMyInfoExpiryDate: false,
  /** The card number of the driving licence is asked. */
  showsDrivingNumber: false,
  /** The opening notice was confirmed. */
  isShowInitDialog: false,
  capacityToSignChecked: false,
  /** Marks of recognised fields: 1 asks before an edit, -1 has asked. */
  ocrValidator: null as Record<string, unknown> | null,
  idTypes: [] as OverseaIdTypeModel[],
  secondIdTypes: [] as OverseaIdTypeModel[],
  tradeProducts: [] as TradeProduct[],
  agreementInfo: [] as AgreementInfo[],
  openAccountTypes: [] as OpenAccountType[],
  barTitle: 'oaNavTitle' as TextKey,
  /** When the current page was shown, in milliseconds. */
  pageStartTime: 0,
  /** The answers of the investment questionnaire, as they are sent. */
  questionnaireAnswer: null as string | null,
}));
