/*
 * Gives the Australian English variant of the reward centre message through the shared spelling
 * helper.
 */
import { britishSpelling } from '../../british-spelling.ts';
import english from '../en/score-mall.ts';

/**
 * The same key is written out by hand in common.ts of this locale, so a change to the English
 * wording reaches that copy only if it is edited too.
 */
export default britishSpelling(english, ['scoreMallGoToRewardCenter']);
