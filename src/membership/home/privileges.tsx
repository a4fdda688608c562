import { useId } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import down from '../../ui/pictures/ic_base_arrow_down.svg?raw';
import up from '../../ui/pictures/ic_base_arrow_up.svg?raw';
import lock from '../../ui/pictures/membership_privilege_lock.svg?raw';
import { type MemberCenterPrivilege, tagOf } from '../records.ts';
import { homeStat } from '../stats.ts';
import { GoldFilter } from './gold-filter.tsx';
import type { HomeModel } from './home-model.ts';
import styles from './privileges.module.css';

/** How many are shown before the member asks for all. */
const FEW = 9;

/** What the selected level has to offer. */
export function Privileges({ model }: { model: HomeModel }) {
  const all = model.privileges.value;
  const isExpanded = model.isExpanded.value;
  const filter = useId();
  return (
    <section>
      <h2 class={styles.title}>{t('membershipPrivileges')}</h2>
      <GoldFilter id={filter} />
      <div class={styles.grid} style={{ '--gold': `url(#${filter})` }}>
        {all.slice(0, isExpanded ? all.length : FEW).map(privilege => (
          <Privilege key={privilege.type} model={model} privilege={privilege} />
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

function Privilege({ model, privilege }: { model: HomeModel; privilege: MemberCenterPrivilege }) {
  const { type, icon_img_url: icon, skip_url: url, is_available: isAvailable, name } = privilege;
  const notice = model.noticeInfo.value;
  const tag = notice && tagOf(notice, type);
  const open = () => {
    model.jumpToPrivilegeDetail(type, url);
    homeStat('会员权益入口按钮_点击', { privileges_type: type });
  };
  return (
    <button type="button" class={styles.privilege} onClick={open}>
      <span class={styles.icon}>
        {icon && <img src={icon} alt="" class={isAvailable ? undefined : styles.unavailable} />}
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
