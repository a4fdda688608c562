import purify from 'dompurify';

purify.addHook('afterSanitizeAttributes', element => {
  if (element.tagName === 'IMG' && !element.hasAttribute('alt')) element.setAttribute('alt', '');
});

/** What may stay: text, its look, tables, pictures, and links to web pages. */
export const cleanHtml = (html: string): string =>
  purify.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ['style', 'form', 'input', 'button', 'textarea', 'select', 'audio', 'video'],
    FORBID_ATTR: ['id', 'class', 'name', 'target'],
    ALLOWED_URI_REGEXP: /^\s*https?:/i,
  });
