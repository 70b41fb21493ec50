/** So begins every PNG; of pictures no server here reads more. */
const picture = new Uint8Array([0x89, 0x50, 0x4e, 0x47]);

export async function addFileToForm(form: FormData, field: string, { name }: { name: string }) {
  form.append(field, new Blob([picture]), name);
}

export const deleteFile = async () => {};
