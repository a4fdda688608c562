/**
 * Holds the Traditional Chinese explanation of why background and investing questions are asked.
 */
export default {
  understandBackgroundInvestingBehaviour:
    '根據法律規定，青鸾證券需要了解你的背景和投資行爲。放心，我們只需要評估一下就可以了。',
};
