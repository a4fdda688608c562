/**
 * Lets all texts take the module's own font. Called once something is to be seen: looking for a font costs a
 * first screen time.
 */
export async function takeFont() {
  await Promise.allSettled([400, 500].map(weight => document.fonts.load(`${weight} 1em Barlow`)));
  const family = 'DINPro, Barlow, system-ui, sans-serif';
  document.documentElement.style.setProperty('--font', family);
}
