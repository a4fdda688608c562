/**
 * Draws banner pictures as SVG data addresses and keeps them in groups as the host's material
 * records. Readers look a group up in the shared materials record, and deleteMaterial puts a
 * shorter list in its place. Title and text go into the SVG unescaped, so they must already be fit
 * for XML; encodeURIComponent only makes the whole drawing fit for an address.
 */
const picture = (title: string, text: string, from: string, to: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="345" height="83" viewBox="0 0 345 83"><linearGradient id="g"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path d="M0 0h345v83H0z" fill="url(#g)"/><g fill="#fff"><circle cx="290" cy="42" r="62" opacity=".1"/><circle cx="290" cy="42" r="40" opacity=".14"/><g font-family="Helvetica,Arial,sans-serif"><text x="36" y="38" font-size="19" font-weight="700">${title}</text><text x="36" y="57" font-size="12" opacity=".85">${text}</text></g><path d="m268 54 15-15 9 8 18-20m-10 0h10v10" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></g></svg>`,
  )}`;

/**
 * The id stands in both halves of the record, but deleteMaterial compares only the one in
 * materialInfo.
 */
const material = (materialId: string, image: string, text: string, forceClose = 0) => ({
  materialInfo: { materialId, image, text, linkAddrLink: 'https://example.com' },
  materialSettings: { materialId, displaySettings: { type: 'banner', forceClose } },
});

/** The banners that the host manages, by their group. */
export const materials: Record<string, ReturnType<typeof material>[]> = {
  membershipBanner: [
    material(
      'm1',
      picture('Double points', 'on every trade this month', '#3a3d4f', '#1d1e27'),
      'Double points this month',
      1,
    ),
  ],
  corvanCoins: [
    material(
      'c1',
      picture('Invite a friend', '200 coins for each of you', '#5b8cff', '#2f54eb'),
      'Invite a friend',
    ),
    material(
      'c2',
      picture('Deposit and earn', 'up to 1000 coins until Sunday', '#f7b955', '#e0772f'),
      'Deposit and earn',
      1,
    ),
    material(
      'c3',
      picture('Learn to trade', 'ten minutes, 60 coins', '#36bfa6', '#0d7f76'),
      'Learn to trade',
    ),
  ],
};

export function deleteMaterial(groupType: string, materialJson: string): boolean {
  // Text that isn't JSON, or has no materialInfo, throws here, before any group has changed.
  const { materialId } = JSON.parse(materialJson).materialInfo;
  // Assigns a new array, so whoever took the group's list earlier still holds the removed banner.
  // An unknown group becomes an empty list.
  materials[groupType] = (materials[groupType] ?? []).filter(
    each => each.materialInfo.materialId !== materialId,
  );
  // True even when no banner had that id.
  return true;
}
