import { webSite } from '../../common/corvan-host.ts';
import { openNativePage, reportError } from '../../platform/corvan-trade-plugin.ts';
import { leaveFlow, rememberPage } from '../flow/leave.ts';
import { type Entity, isQVHK, ofEntity } from '../model/license.ts';
import { getFormField, saveFormField } from '../model/oa-model.ts';
import { saveFormMapToFile } from '../model/saved-application.ts';

/** Where the face is checked. */
const places: Record<Entity, 'host' | 'web site'> = {
  QVNZ: 'web site',
  QVTUVO: 'host',
  QVAU: 'host',
  QVSG: 'host',
  QVLX: 'host',
  QVHK: 'host',
};

/**
 * Starts the face check. The application is saved before it, since phones may end the page meanwhile. A passed
 * check is saved, too: if the code of the next page fails to load, "Retry" may reload this one.
 */
export async function startFaceVerify(onComplete: () => void) {
  if (isQVHK() && getFormField('face_shown')) return onComplete();
  rememberPage();
  const customerId = getFormField('customer_id') ?? '';
  const license = getFormField('license') ?? '';
  if (ofEntity(places) === 'web site') {
    const path = `/accounts/open/${encodeURIComponent(customerId)}/face?source=appOpen`;
    return void leaveFlow({ jumpUrl: webSite() + path });
  }
  const answer = await openNativePage({
    name: 'faceVerify',
    params: { customerId, license },
  }).catch(reportError);
  if (answer === 'VERIFY_COMPLETE') {
    saveFormField('face_shown', true);
    saveFormMapToFile();
    onComplete();
  } else if (!isQVHK()) leaveFlow();
}
