import { Component, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { numberOf, sharesOf } from '../../shared/numbers';

export interface Milestone {
  /** Year, month and day. */
  date?: string;
  /** In place of a date: how far it is from the milestone before. */
  value?: number;
  label: string;
  /** Shown in place of the date or value. */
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
  /** Percent of the track. */
  position: number;
  value: string | number;
  label: string;
}

const dateOf = ({ date }: Milestone) => readMoment(date?.replaceAll('/', '-'));

/** Milestones placed by their dates or values, over the parts of a whole. */
@Component({ tag: 'lx-progress-bar-2', styleUrl: 'lx-progress-bar-2.scss', shadow: true })
export class LxProgressBar2 {
  /** The milestones and the parts; the first entry counts. */
  @Prop() milestoneObject: MilestoneObject[] = [];
  /** Space around the content. */
  @Prop() padding = false;
  /** How dates are written. */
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
            // Reaches under the next one, whose start is round.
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
