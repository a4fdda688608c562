/** The address with its whole query replaced; path and fragment stay. */
export function addQueryParam(url: string, params: Record<string, string>): string {
  const address = new URL(url);
  address.search = new URLSearchParams(params).toString();
  return address.href;
}
