import { Component, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { numberOf, sharesOf } from '../../shared/numbers';

export interface Milestone {
  /** Date of the milestone, such as "2026-12-24". */
  date?: string;
  /** Distance from the previous milestone, in place of a date. */
  value?: number;
  label: string;
  /** Text shown in place of the date or the value. */
  info?: string;
}

export interface ValueProgressSegment {
  value: number;
  color: string;
  label: string;
}

export interface MilestoneObject {
  milestone: Milestone[];
  valueProgress: ValueProgressSegment[];
}

interface MilestonePoint {
  /** Position on the track, in percent. */
  position: number;
  value: string | number;
  label: string;
}

const dateOf = ({ date }: Milestone) => readMoment(date?.replaceAll('/', '-'));

/** A bar in coloured parts, with milestones that are placed by their dates or values. */
@Component({ tag: 'lx-progress-bar-2', styleUrl: 'lx-progress-bar-2.scss', shadow: true })
export class LxProgressBar2 {
  /** The milestones and the parts of the bar. Only the first entry is used. */
  @Prop() milestoneObject: MilestoneObject[] = [];
  /** Adds space around the content. */
  @Prop() padding = false;
  /** Format in which dates are shown. */
  @Prop() formatDate = 'MM/YYYY';

  private calculateMilestone(milestones: Milestone[]): MilestonePoint[] {
    const placed = milestones.filter((each) => typeof each.value === 'number' || dateOf(each));
    const steps = placed.map((each, at) => {
      if (typeof each.value === 'number') return each.value;
      return at ? Math.max(0, +dateOf(each)! - +(dateOf(placed[at - 1]) ?? dateOf(each)!)) : 0;
    });
    let position = 0;
    return sharesOf(steps).map((share, at) => {
      const { value, info, label } = placed[at];
      position += share;
      return { position, label, value: info ?? value ?? writeDate(dateOf(placed[at])!, this.formatDate) };
    });
  }

  render() {
    const { milestone, valueProgress } = this.milestoneObject?.[0] ?? {};
    const points = this.calculateMilestone(milestone ?? []);
    const segments = valueProgress ?? [];
    const widths = sharesOf(segments.map(({ value }) => numberOf(value)));
    const last = segments.length - 1;
    let start = 0;
    return (
      <div class={{ padded: this.padding }}>
        <ol class="points">
          {points.map(({ label, value }, at) => (
            <li>
              {at + 1}. {label} <span class="value">{value}</span>
            </li>
          ))}
        </ol>
        <div class="track" aria-hidden="true">
          {segments.map(({ color }, at) => {
            const left = start;
            start += widths[at];
            // Overlaps the next segment, so that no gap is visible at the rounded end.
            const width = at === last ? `${widths[at]}%` : `calc(${widths[at]}% + 0.7rem)`;
            return <div class="segment" style={{ left: `${left}%`, width, background: color, zIndex: String(last - at) }} />;
          })}
          {points.map(({ position }, at) => (
            <span class="marker" style={placeOf(position, at, points.length)}>
              {at + 1}
            </span>
          ))}
        </div>
        <ul class="legend">
          {segments.map(({ color, label }, at) => (
            <li>
              <span class="dot" style={{ background: color }} />
              <span>
                {label} {Math.round(widths[at])}
              </span>
            </li>
          ))}
        </ul>
      </div>
    );
  }
}

function placeOf(position: number, at: number, count: number) {
  if (!at) return { left: '2px' };
  return at === count - 1 ? { right: '3px' } : { left: `${position}%` };
}
