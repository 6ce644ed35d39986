/**
 * Returns the file, or fails if it isn't a PDF: a back end may answer with nothing or with an error page although the status is a success.
 */
export async function checkPdf(file: Blob | null): Promise<Blob> {
  if (!file || !(await file.slice(0, 1024).text()).includes('%PDF')) throw new Error('The answer is no PDF');
  return file;
}
