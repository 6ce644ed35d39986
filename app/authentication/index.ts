export { AuthenticationGuard } from './authentication.guard';
export { AuthenticationModule } from './authentication.module';
export { AuthenticationService } from './authentication.service';
