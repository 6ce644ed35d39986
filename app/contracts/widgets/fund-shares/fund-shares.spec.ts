/*
 * Renders the component with made-up shares and compares the numbers drawn in its three views: the
 * ring, its legend and the list of funds. The numbers exist only inside the dots' pictures, so
 * they are read from the decoded image URLs.
 */
import { TestBed } from '@angular/core/testing';
import { testApp } from 'app/testing/test-app';
import { FundSharesComponent } from './fund-shares.component';

describe('the shares of funds', () => {
  /** Reads the numbers from the pictures of the dots. */
  const numbers = (urls: (string | null | undefined)[]) => urls.map((url) => url && />(\d*)<\/text>/.exec(decodeURIComponent(url))?.[1]);

  it('have the same numbers in ring, legend and list, and none on small slices', () => {
    testApp();
    const fixture = TestBed.createComponent(FundSharesComponent);
    const percents = [6, 30, undefined, 25, 20, 8, 4, 7];
    fixture.componentRef.setInput('heading', 'Fonds');
    fixture.componentRef.setInput(
      'shares',
      percents.map((percent, at) => ({ label: `Fonds ${at}`, percent, lines: [] })),
    );
    fixture.detectChanges();
    const page = fixture.nativeElement as HTMLElement;
    const ring = page.querySelector('lx-sector-graph') as unknown as { dataSet: { icon?: string }[] };
    const rows = Array.from(page.querySelectorAll('lx-list-item-black-title-2')) as unknown as { icon: string }[];
    const legend = Array.from(page.querySelectorAll('li img'), (dot) => dot.getAttribute('src'));
    expect(numbers(ring.dataSet.map(({ icon }) => icon))).toEqual(['1', '2', '3', '4', '5', '6']);
    expect(numbers(legend)).toEqual(['1', '2', '3', '4', '5', '6']);
    // Seven funds have a known share but there are six slots, so the seventh row gets min(7, 6) =
    // 6, the number of the last slot. The fund without a share comes last, with a dot whose text
    // is empty.
    expect(numbers(rows.map(({ icon }) => icon))).toEqual(['1', '2', '3', '4', '5', '6', '6', '']);

    fixture.componentRef.setInput('shares', [
      { label: 'A', percent: 94, lines: [] },
      { label: 'B', percent: 6, lines: [] },
    ]);
    fixture.detectChanges();
    // The slice of 6 percent has no icon at all, hence `undefined` instead of an empty text.
    expect(numbers(ring.dataSet.map(({ icon }) => icon))).toEqual(['1', undefined]);
  });
});
