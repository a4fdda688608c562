import { useEffect, useState } from 'preact/hooks';
import { noteTap } from '../common/open-web.ts';
import {
  clickMaterial,
  deleteMaterial,
  markMaterial,
  reportError,
} from '../platform/corvan-trade-plugin.ts';
import type { StreamPopupMaterial } from '../platform/materials.ts';
import { t } from '../strings/text.ts';
import styles from './banner.module.css';
import { Picture } from './picture.tsx';
import close from './pictures/home_banner_close.svg?raw';

interface BannerProps {
  material: StreamPopupMaterial;
  /** The host's name for the place where it is shown. */
  group: 'membershipBanner' | 'corvanCoins';
  /** Crops the picture to this height; without it the picture keeps its shape. */
  height?: number;
  /** Called once the host knows that the user has closed it. */
  onClosed?: () => void;
  /** Called when its picture can't be loaded; the banner is then gone. */
  onFailed?: () => void;
}

/** A picture from the host, which opens its link and is told when the banner was shown or closed. */
export function Banner({ material, group, height, onClosed, onFailed }: BannerProps) {
  const [closed, setClosed] = useState(false);
  const { materialInfo: info, materialSettings: settings } = material;

  useEffect(() => {
    if (info && !closed && group === 'membershipBanner') markMaterial(material).catch(reportError);
  }, [info, group]);

  if (closed || !info?.image) return null;
  const remove = () => {
    setClosed(true);
    deleteMaterial(group, material).then(onClosed, reportError);
  };
  const open = () => {
    if (noteTap(info.image!)) clickMaterial(group, material).catch(reportError);
  };
  return (
    <div class={styles.banner}>
      <button type="button" class={styles.picture} onClick={open}>
        <img
          src={info.image}
          alt={info.text || info.description || t('labelBanner')}
          onError={() => {
            setClosed(true);
            onFailed?.();
          }}
          style={height ? { height: `${height}px` } : undefined}
        />
      </button>
      {settings?.displaySettings?.forceClose === 1 && (
        <button type="button" class={styles.close} aria-label={t('labelClose')} onClick={remove}>
          <Picture svg={close} width={18} />
        </button>
      )}
    </div>
  );
}
