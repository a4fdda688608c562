/*
 * Gives the Australian English variant of three document recognition texts through the shared
 * spelling helper.
 */
import { britishSpelling } from '../../british-spelling.ts';
import english from '../en/qvtuvo.ts';

/**
 * Only texts with a word to respell need naming here; the same three keys are repeated in
 * open-account.ts of this locale.
 */
export default britishSpelling(english, ['oaOcrDialogTips', 'oaOcrSubtitle', 'oaOcrTipsText']);
