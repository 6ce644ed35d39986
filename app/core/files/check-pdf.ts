/** A back end may answer with nothing, or with a page that tells of a failure, as if all were well. */
export async function checkPdf(file: Blob | null): Promise<Blob> {
  if (!file || !(await file.slice(0, 1024).text()).includes('%PDF')) throw new Error('The answer is no PDF');
  return file;
}
