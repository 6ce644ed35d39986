import { KeyValueDiffer, KeyValueDiffers, Pipe, PipeTransform, inject } from '@angular/core';

interface Entry<T> {
  key: string;
  value: T;
}

/** The entries of a record or map in the order in which they were added; the framework's own pipe sorts them. */
@Pipe({ name: 'unsortedKeyValue', pure: false })
export class UnsortedKeyValuePipe implements PipeTransform {
  private readonly differs = inject(KeyValueDiffers);
  private differ?: KeyValueDiffer<string, unknown>;
  private entries: Entry<unknown>[] = [];

  transform<T>(input: Record<string, T> | Map<string, T> | null | undefined): Entry<T>[] | null {
    if (!(input instanceof Map) && (typeof input !== 'object' || input === null)) return null;
    this.differ ??= this.differs.find(input).create();
    if (this.differ.diff(input as Map<string, unknown>)) {
      const entries = input instanceof Map ? Array.from(input) : Object.entries(input);
      this.entries = entries.map(([key, value]) => ({ key, value }));
    }
    return this.entries as Entry<T>[];
  }
}
