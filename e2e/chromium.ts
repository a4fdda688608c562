import { chromium } from 'playwright-core';

export const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium';

/** Each test file has a browser of its own: all that is done in one waits for its main thread. */
export const openBrowser = () => chromium.launch({ executablePath });
