/*
 * Gives the Australian English variant of a single text, picked by key from the English set and
 * passed through the shared spelling helper.
 */
import { britishSpelling } from '../../british-spelling.ts';
import english from '../en/qvsg.ts';

/**
 * The key is also listed in open-account.ts of this locale, so the two lists have to be kept in
 * step.
 */
export default britishSpelling(english, ['oaCarTips']);
