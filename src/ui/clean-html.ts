import purify from 'dompurify';

purify.addHook('afterSanitizeAttributes', element => {
  if (element.tagName === 'IMG' && !element.hasAttribute('alt')) element.setAttribute('alt', '');
});

/** Keeps text, styles, tables, pictures and links to web pages. */
export const cleanHtml = (html: string): string =>
  purify.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ['style', 'form', 'input', 'button', 'textarea', 'select', 'audio', 'video'],
    FORBID_ATTR: ['id', 'class', 'name', 'target'],
    ALLOWED_URI_REGEXP: /^\s*https?:/i,
  });

const TEXT_TAGS =
  'a b strong i em u s sub sup small span p div br hr h1 h2 h3 h4 h5 h6 ul ol li blockquote';

/** Keeps text and links to web pages. Without pictures and styles nothing is fetched or can cover the page. */
export const cleanText = (html: string): string =>
  purify.sanitize(html, {
    ALLOWED_TAGS: TEXT_TAGS.split(' '),
    ALLOWED_ATTR: ['href'],
    ALLOW_ARIA_ATTR: false,
    ALLOW_DATA_ATTR: false,
    ALLOWED_URI_REGEXP: /^\s*https?:/i,
  });
