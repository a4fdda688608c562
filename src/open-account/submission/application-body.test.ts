/*
 * Checks when the body of the application carries the picture of the identity document. All rows
 * store the same picture, and only the first may send it; the others change the route so that the
 * page for pictures is no longer part of it.
 */
import { beforeEach, expect, test } from 'vitest';
import { forgetForm } from '../model/oa-model.ts';
import { OpenAccountType } from '../model/option-values.ts';
import { session } from '../model/session.ts';
import { type Answers, fillForm } from '../testing/fill-form.ts';
import { applicationBody } from './application-body.ts';

beforeEach(forgetForm);

test.each<[who: string, sent: string | undefined, kinds: string[], Answers]>([
  ['who photographed the document', '/1', ['bs'], { license: 'QVLX' }],
  ['who then chose between two kinds of account', undefined, ['bs', 'ib'], { license: 'QVLX' }],
  ['whom MyInfo then identified', undefined, ['bs'], { license: 'QVSG', use_my_info: 0 }],
  ['who then applied in New Zealand', undefined, ['bs'], { license: 'QVNZ' }],
])(
  'pictures of the document are sent only if their page was on the way: %s',
  (_, sent, kinds, answers) => {
    // Two kinds put the choice of an account on the way, even though the license is the same as in
    // the first row.
    session.openAccountTypes = kinds.map(value => OpenAccountType({ value }));
    fillForm({ ...answers, SG_SKIP_UPLOAD_DOCUMENT: false, OCR_UPLOAD_DOCUMENT_URL1: '/1' });
    expect(applicationBody().pic_id_card).toBe(sent);
  },
);
