/*
 * Runs the real `AttachmentService` with the real size and number rules; `ImageUtilsService` alone
 * is replaced, so no picture is decoded. Each test passes a file, the files already attached and a
 * set of limits to the local `check`, which reduces the outcome to a short text that a table row
 * can state. The tests place sizes and counts directly on either side of a limit, for claims,
 * health requests and online forms.
 */
import { TestBed } from '@angular/core/testing';
import { AttachmentService } from './attachment.service';
import { CLAIM_LIMITS, HEALTH_LIMITS, formLimits } from './attachment-limits';
import { ImageUtilsService } from './image-utils.service';

const LIMIT = 31_457_280;
const INVOICE = { type: 2, label: 'Facture' };
const OTHER = { type: 0, label: 'Autre document' };

/**
 * Defining `size` on the instance hides the inherited getter, so a file can claim to have
 * 31,457,280 bytes while its content stays empty.
 */
const file = (type: string, size = 10, name = 'a.pdf') => Object.defineProperty(new File([], name, { type }), 'size', { value: size });
const attached = (count: number, documentType = OTHER) => Array.from({ length: count }, () => ({ documentType, file: file('image/png') }));

describe('a file that a customer attaches', () => {
  const smallCopy = file('image/jpeg');

  // The rejection reaches the service's `catch`. As the claim limits have no `unreadable` message,
  // `tooBig` is expected for the damaged photo.
  async function resizeImage({ name }: File) {
    if (name === 'damaged.jpg') throw new Error('The source image could not be decoded.');
    return smallCopy;
  }

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [{ provide: ImageUtilsService, useValue: { resizeImage } }] });
  });

  async function check(chosen: File, others: ReturnType<typeof attached>, limits = CLAIM_LIMITS) {
    const outcome = await TestBed.inject(AttachmentService).check(chosen, INVOICE, others, limits);
    if (outcome instanceof File) return outcome === chosen ? 'kept' : 'kept small';
    // Drops everything up to the last "error." and appends the option values: the key ending in
    // `error.fileMaxNumberPerType` with the label "Facture" becomes "fileMaxNumberPerTypeFacture".
    // A key without "error." stays whole.
    return outcome.text.replace(/.*error\./, '') + Object.values(outcome.options ?? {}).join();
  }

  it.each([
    ['a PDF just below the limit', file('application/pdf', LIMIT - 1), [], 'kept'],
    ['a PDF of exactly the limit', file('application/pdf', LIMIT), [], 'fileSizeTooBig'],
    ['a big photo', file('IMAGE/PNG', LIMIT), [], 'kept small'],
    ['a big photo that cannot be read', file('image/jpeg', LIMIT, 'damaged.jpg'), [], 'fileSizeTooBig'],
    ['an empty file', file('application/pdf', 0), [], 'app.attachments.emptya.pdf'],
    ['a file that is a PDF only by its name', file('', 10, 'a.pdf'), [], 'unauthorizedFile'],
    ['the 13th file, also the 13th of its type', file('application/pdf'), attached(12, INVOICE), 'fileMaxNumber'],
    ['the 6th file of its type', file('image/png'), attached(5, INVOICE), 'fileMaxNumberPerTypeFacture'],
    ['the 6th file, the first of its type', file('image/png'), attached(5), 'kept'],
  ])('is kept, made smaller or refused: %s', async (_, chosen, others, outcome) => {
    expect(await check(chosen, others)).toBe(outcome);
  });

  it('counts together with the other files if their total is limited', async () => {
    // With 10 bytes left, 9 more give LIMIT - 1 and pass, while 10 more reach LIMIT, which already
    // counts as too big.
    const others = [{ documentType: OTHER, file: file('application/pdf', LIMIT - 10) }];
    expect(await check(file('application/pdf', 9), others, HEALTH_LIMITS)).toBe('kept');
    expect(await check(file('application/pdf', 10), others, HEALTH_LIMITS)).toBe('fileSizeTooBig');
  });

  it('has only the size limit of the form if it is attached to an online form', async () => {
    const limits = formLimits(2);
    // Exactly 2 MiB passes because forms compare with `>`, whereas claims refuse a file that
    // equals their limit. The twelve invoices don't matter without `hasMaxNumber`.
    expect(await check(file('application/pdf', 2 * 1_048_576), attached(12, INVOICE), limits)).toBe('kept');
    expect(await check(file('application/pdf', 2 * 1_048_576 + 1), [], limits)).toBe('maxFileSize2');
    expect(await check(file('image/png', 2 * 1_048_576 + 1), [], limits)).toBe('kept small');
  });
});
