/**
 * Supplies one Australian English text with "centre" spelled the British way; the %s has to stay
 * in it, since the redeemed item is filled in there.
 */
export default {
  scoreMallGoToRewardCenter: 'Please go to the "reward centre" to check the %s you redeemed',
};
