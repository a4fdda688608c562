export const success = (data?: unknown) => ({ is_succ: true, data });
export const refusal = (error_code: number, error_description: string) => ({
  is_succ: false,
  data: { error_code, error_message: 'refused', error_description },
});
