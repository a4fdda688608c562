import { chromium } from 'playwright-core';

export const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium';

/** For one test file. Pages that share a browser also share its main thread, and wait for each other. */
export const openBrowser = () => chromium.launch({ executablePath });
