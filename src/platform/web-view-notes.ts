/**
 * Facts that hold until the app ends the web view: they outlive the page, which may be loaded anew. A web view without
 * DOM storage keeps none.
 */
export const isNoted = (fact: string) => sessionStorage?.getItem(fact) === 'true';
export const note = (fact: string) => sessionStorage?.setItem(fact, 'true');
