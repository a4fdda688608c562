import { networkErrorText } from '../common/network-error.ts';
import { pushScreen } from './navigator.ts';
import { loadScreen, type RouteParams } from './screens.ts';
import { showToast } from './toast.ts';

let opening: string | null = null;

/** Opens another screen by its route name; a second tap while it loads opens nothing. */
export async function openScreen(name: string, params: RouteParams = null) {
  if (opening === name) return;
  opening = name;
  try {
    const Screen = await loadScreen(name);
    if (Screen) pushScreen(() => <Screen params={params} />);
  } catch (error) {
    showToast(networkErrorText('openScreen', error));
  } finally {
    opening = null;
  }
}
