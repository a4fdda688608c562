import { t } from '../../strings/text.ts';
import { Marquee } from '../../ui/marquee.tsx';
import { pushScreen } from '../../ui/navigator.ts';
import { Picture } from '../../ui/picture.tsx';
import horn from '../../ui/pictures/ic_notice.svg?raw';
import close from '../../ui/pictures/ic_oa_dialog_close.svg?raw';
import { LevelInfo } from '../level-info/level-info.tsx';
import styles from './level-down-notice.module.css';
import type { HomeModel } from './membership-home-model.ts';

/** Warns a member whose points are too few for their level. */
export function LevelDownNotice({ model }: { model: HomeModel }) {
  const level = model.noticeInfo.value?.now_level ?? 0;
  return (
    <div class={styles.notice}>
      <button type="button" class={styles.open} onClick={() => pushScreen(() => <LevelInfo />)}>
        <Picture svg={horn} width={18} />
        <Marquee text={t('membershipLevelDownToast', level)} speed={50} />
      </button>
      <button
        type="button"
        class={styles.close}
        aria-label={t('labelClose')}
        onClick={model.hideNotice}
      >
        <Picture svg={close} width={12} />
      </button>
    </div>
  );
}
