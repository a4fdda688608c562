import { useId } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import down from '../../ui/pictures/ic_base_arrow_down.svg?raw';
import up from '../../ui/pictures/ic_base_arrow_up.svg?raw';
import lock from '../../ui/pictures/membership_privilege_lock.svg?raw';
import { ServerPicture } from '../../ui/server-picture.tsx';
import { tagOf } from '../records.ts';
import { addHomeStat } from '../stats.ts';
import { GoldFilter } from './gold-filter.tsx';
import type { HomeModel } from './membership-home-model.ts';
import styles from './privileges.module.css';

/** How many are shown until "Show More" is tapped. */
const FEW = 9;

/** The privileges of the selected level. */
export function Privileges({ model }: { model: HomeModel }) {
  const all = model.privileges.value;
  const isExpanded = model.isExpanded.value;
  const filter = useId();
  return (
    <section>
      <h2 class={styles.title}>{t('membershipPrivileges')}</h2>
      <GoldFilter id={filter} />
      <div class={styles.grid} style={{ '--gold': `url(#${filter})` }}>
        {all.slice(0, isExpanded ? all.length : FEW).map((privilege, index) => (
          <Privilege
            key={index}
            model={model}
            type={privilege.type}
            name={privilege.name}
            icon={privilege.icon_img_url}
            url={privilege.skip_url}
            isAvailable={privilege.is_available}
          />
        ))}
      </div>
      {all.length > FEW && (
        <button
          type="button"
          class={styles.toggle}
          aria-expanded={isExpanded}
          onClick={() => {
            model.isExpanded.value = !isExpanded;
          }}
        >
          {t(isExpanded ? 'memberIconShowless' : 'memberIconShowmore')}
          <Picture svg={isExpanded ? up : down} width={10} />
        </button>
      )}
    </section>
  );
}

const tagNames = { new: 'membershipPrivilegeTagNew', read: 'membershipPrivilegeTagCheck' } as const;

/** Plain values, so that a privilege which both levels have isn't drawn again after a swipe. */
interface PrivilegeProps {
  model: HomeModel;
  type: string;
  name: string;
  icon: string;
  url: string;
  isAvailable: boolean;
}

function Privilege({ model, type, name, icon, url, isAvailable }: PrivilegeProps) {
  const notice = model.noticeInfo.value;
  const tag = notice && tagOf(notice, type);
  const open = () => {
    model.jumpToPrivilegeDetail(type, url);
    addHomeStat('会员权益入口按钮_点击', { privileges_type: type });
  };
  return (
    <button type="button" class={styles.privilege} onClick={open}>
      <span class={styles.icon}>
        {icon && <ServerPicture src={icon} class={isAvailable ? undefined : styles.unavailable} />}
        {!isAvailable && (
          <Picture svg={lock} width={14} class={styles.lock} label={t('labelLocked')} />
        )}
        {tag ? (
          <span class={styles.tag}>{t(tagNames[tag])}</span>
        ) : (
          notice?.red_spot && <span class={styles.spot} />
        )}
      </span>
      {name}
    </button>
  );
}
