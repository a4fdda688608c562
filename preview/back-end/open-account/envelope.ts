/**
 * Wraps answers in one shape, with is_succ telling success from refusal.
 */
export const success = (data?: unknown) => ({ is_succ: true, data });
export const refusal = (error_code: number, text: string) => ({
  is_succ: false,
  data: { error_code, error_message: text, error_description: text },
});
