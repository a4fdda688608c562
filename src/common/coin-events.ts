/*
 * Reports page views, exposures and clicks through the host plugin's `trackCommonEvent`.
 */
import { trackCommonEvent } from '../platform/corvan-trade-plugin.ts';

const PAGE = '鸾币中心页';

export const onPageView = (component: string) =>
  trackCommonEvent('page_view', { actionType: 'page_view', component });

export const onImpressionExposure = () =>
  trackCommonEvent('impression', {
    actionType: 'exposure',
    page: PAGE,
    component: '社区鸾币活动模块',
  });

/**
 * `param` is spread first, so its fields can't replace the action type, page or component.
 */
export const onActionClick = (component: string, param: Record<string, unknown> = {}) =>
  trackCommonEvent('action', { ...param, actionType: 'click', page: PAGE, component });
