/** The form data of an upload: a picture by default. */
export function fileForm(bytes: Uint8Array, fields: Record<string, unknown> = {}, isPdf = false) {
  const [name, type] = isPdf ? ['file.pdf', 'application/pdf'] : ['file.jpeg', 'image/jpeg'];
  const form = new FormData();
  form.append('file', new File([bytes as Uint8Array<ArrayBuffer>], name, { type }));
  for (const [key, value] of Object.entries(fields)) form.append(key, `${value ?? ''}`);
  return form;
}
