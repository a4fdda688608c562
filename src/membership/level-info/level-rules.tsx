import { useState } from 'preact/hooks';
import { openWeb } from '../../common/open-web.ts';
import { isWebAddress } from '../../platform/corvan-trade-plugin.ts';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import down from '../../ui/pictures/ic_base_arrow_down.svg?raw';
import up from '../../ui/pictures/ic_base_arrow_up.svg?raw';
import { ServerPicture } from '../../ui/server-picture.tsx';
import { theme } from '../../ui/theme.ts';
import type { Introduction } from '../records.ts';
import { addLevelStat } from '../stats.ts';
import styles from './level-rules.module.css';
import { openPointsHistory } from './points-history.tsx';
import { TextTable } from './text-table.tsx';

/** The server's rules of the membership. A tap opens a rule with all that is nested in it. */
export function LevelRules({ rules }: { rules: Introduction[] }) {
  const [open, setOpen] = useState<readonly string[]>([]);
  const toggle = (title: string) => {
    if (open.includes(title)) return setOpen(open.filter(each => each !== title));
    setOpen([...open, title]);
    addLevelStat('成长值规则说明展开按钮_点击', { rule_type: title });
  };
  return (
    <section>
      <h2 class={styles.heading}>{t('membershipIntroduction')}</h2>
      {rules.map(
        (rule, index) =>
          rule.title && (
            <Chapter
              key={index}
              rule={rule}
              isOpen={open.includes(rule.title)}
              onTap={() => toggle(rule.title!)}
            />
          ),
      )}
    </section>
  );
}

interface ChapterProps {
  rule: Introduction;
  isOpen: boolean;
  onTap: () => void;
}

const Chapter = ({ rule, isOpen, onTap }: ChapterProps) => (
  <>
    <h3 class={styles.chapter}>
      <button type="button" aria-expanded={isOpen} onClick={onTap}>
        {rule.title}
        <Picture svg={isOpen ? up : down} width={12} />
      </button>
    </h3>
    {isOpen && (
      <div class={styles.content}>
        <Rule rule={rule} />
      </div>
    )}
  </>
);

/** Opens a web page or the one page of the app that rules may name. */
function follow(url: string) {
  if (isWebAddress(url)) openWeb(url);
  else if (/^corvan:\/\/points_history(?![^/?#])/i.test(url)) openPointsHistory('规则展开');
}

function Rule({ rule }: { rule: Introduction }) {
  const picture = theme.value === 'white' ? rule.white_image_url : rule.black_image_url;
  const [header, ...rows] = rule.table ?? [];
  const { skip_url_name: link, skip_url: url } = rule;
  return (
    <>
      {rule.desc && <p class={styles.text}>{rule.desc}</p>}
      {rule.deputy_desc && <p class={styles.aside}>{rule.deputy_desc}</p>}
      {picture && <ServerPicture src={picture} class={styles.picture} />}
      {header && <TextTable header={header} rows={rows} />}
      {link && url && (
        <button type="button" class={styles.link} onClick={() => follow(url)}>
          {link}
        </button>
      )}
      {rule.sub_content?.map((part, index) => (
        <div key={index} class={styles.part}>
          {part.title && <h4>{part.title}</h4>}
          <Rule rule={part} />
        </div>
      ))}
    </>
  );
}
