/**
 * Holds the Traditional Chinese text for margin interest under its lookup key.
 */
export default {
  membershipProductFinancing: '融資利息',
};
