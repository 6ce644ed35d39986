import { KeyValuePipe } from '@angular/common';
import { KeyValueDiffers, Pipe, PipeTransform, inject } from '@angular/core';

/** Returns the entries of a record or map unsorted. By default, Angular's `keyvalue` pipe sorts them by key. */
@Pipe({ name: 'unsortedKeyValue', pure: false })
export class UnsortedKeyValuePipe implements PipeTransform {
  private readonly entries = new KeyValuePipe(inject(KeyValueDiffers));

  transform<T>(input: Record<string, T> | Map<string, T> | null | undefined) {
    return this.entries.transform(input as Map<string, T>, null);
  }
}
