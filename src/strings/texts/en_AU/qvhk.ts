/*
 * Gives the Australian English variant of two risk disclosure texts by passing the English texts
 * and their keys to the shared spelling helper.
 */
import { britishSpelling } from '../../british-spelling.ts';
import english from '../en/qvhk.ts';

/**
 * Both keys also stand in the list in open-account.ts of this locale, which reads a different
 * English source, so a renamed key has to be followed in both places.
 */
export default britishSpelling(english, ['oaHkRiskDisclosureNumber', 'oaHkRiskDisclosureText1']);
