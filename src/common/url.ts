/** Replaces the query of an address. */
export function addQueryParam(url: string, params: Record<string, string>): string {
  const address = new URL(url);
  address.search = new URLSearchParams(params).toString();
  return address.href;
}
