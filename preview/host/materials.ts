/**
 * Builds simple banner records by group, each with a one-colour SVG picture as a data address. The
 * text is put into the SVG unescaped, so it must not contain characters such as & or <.
 */
const picture = (text: string, colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 345 83"><rect width="345" height="83" rx="8" fill="${colour}"/><text x="20" y="48" font-family="sans-serif" font-size="18" fill="#fff">${text}</text></svg>`,
  )}`;

/**
 * Writes the id into both halves of the record, so that they can't differ. Without the last
 * argument forceClose is 0; of these banners only m1 sets it to 1.
 */
const material = (id: string, text: string, colour: string, forceClose = 0) => ({
  materialInfo: {
    materialId: id,
    image: picture(text, colour),
    linkAddrLink: 'https://example.com',
  },
  materialSettings: { materialId: id, displaySettings: { type: 'banner', forceClose } },
});

/** The banners that the host manages, by their group. */
export const materials: Record<string, unknown[]> = {
  membershipBanner: [material('m1', 'Double points this month', '#2c2e3b', 1)],
  corvanCoins: [
    material('c1', 'Invite a friend', '#447eff'),
    material('c2', 'Deposit and earn', '#e0a949'),
    material('c3', 'Learn to trade', '#2c2e3b'),
  ],
};
