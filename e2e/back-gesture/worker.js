/** Goes back as the system's gesture does: past all that a page put into the history by itself. */
globalThis.goBack = async (times, ms) => {
  for (let count = 0; count < times; count++) {
    await chrome.tabs.goBack();
    await new Promise(resolve => setTimeout(resolve, ms));
  }
};
