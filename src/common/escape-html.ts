/** A text that becomes part of HTML as it stands. */
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, char => `&#${char.charCodeAt(0)};`);
